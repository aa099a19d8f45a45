/*
 * Claims a medal achievement and applies its rewards through Present, which refreshes the player's
 * figures at the end. The empty ErrorHandle replaces the error message that MissionClaimHandler
 * would show.
 */
namespace ZarnGame.Client;

/// <summary>Claims an achievement. The caller shows the reward, and a refusal is silent.</summary>
public sealed class CompleteMedalAchieveRequestAndResponseHandler(int missionKey, Action<CompleteMedalAchieveResponse>? callback = null)
    : MissionClaimHandler<CompleteMedalAchieveResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new CompleteMedalAchieveRequest(missionKey), new FinishMedalAchieveWithoutRewardGOP(missionKey));

    public override void ErrorHandle(GameOPResultCode errorCode) { }

    protected override void OnSuccess(CompleteMedalAchieveResponse response)
    {
        Present(response.directRewards, response.chestRewards, connectionController.UpdatePlayerStat);
        // Only the player's own profile shows these medals, so another player's is left alone.
        // Inactive children are searched too, because the medals may be hidden at the moment.
        if (Screens.FindLoaded(nameof(PlayerInfoPanel)) is PlayerInfoPanel { isSelf: true } profile)
            profile.GetComponentInChildren<PlayerInfoMedal>(includeInactive: true)!.RefreshByMyOwnMedal();
    }
}
