using Engine;
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby offer the rank reward of a shopping event that has ended.</summary>
internal sealed class UnionActivityVocabulary : TutorialVocabulary
{
    /// <summary>Each run is offered once per login, so that a refusal doesn't repeat for ever.</summary>
    private static readonly WorldLocal<(PlayerData? Player, int? Run)> LastOffered = new();

    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Union_ShopppingEvent_IsOpen] = _ => ActivityViews.RunOf(EUnionActivityType.ShoppingEvent)?.IsActivityOpen(Now),
        [Union_CheckGetLeaderboardReward] = _ => Claimable is { } key && LastOffered.Value != (Player, key) ? true : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [PopupUnionActivityReward] = static _ =>
        {
            LastOffered.Value = (Player, Claimable);
            GuildEvent_LeaderboardRewardPopup.OfferReward();
        },
    };

    private static int? Claimable => GiveUnionActivityReward.FindClaimable(Player)?.activtiyKey;
}
