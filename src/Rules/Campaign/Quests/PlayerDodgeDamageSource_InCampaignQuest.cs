namespace ZarnGame;

/// <summary>Take less than the required progress. The parameters are a list of damage sources and an <see cref="EDamageProgressType"/>.</summary>
public class PlayerDodgeDamageSource_InCampaignQuest : InCampaignQuestBase
{
    private List<EDamageSourceType> mDamageSourceNameList => field ??= QuestParameters.ListOf<EDamageSourceType>(mission.secondParam);

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is ReceiveDamageDA { finalDamage: { } hit } received && received.playerIndex == targetPlayerIndex)
            mProgress += QuestParameters.AmountOf(hit, mission.thirdParam) * mDamageSourceNameList.Matches(received.damage.damageSource);
    }

    public override EBattleCampaignState IsPassCampaignQuest() => DodgeState;
}
