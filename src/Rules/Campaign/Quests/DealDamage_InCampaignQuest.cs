namespace ZarnGame;

/// <summary>Hurt enemies. The parameters are a list of damage sources, an <see cref="EDamageProgressType"/>, and "true" for within one turn.</summary>
public class DealDamage_InCampaignQuest : InCampaignQuestBase
{
    private List<EDamageSourceType> mDamageSourceTypeList => field ??= QuestParameters.ListOf<EDamageSourceType>(mission.secondParam);

    private bool mDealInOneTurn => mission.fourthParam.Equals(bool.TrueString, StringComparison.OrdinalIgnoreCase);

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is ReceiveDamageDA { finalDamage: { } hit } damage && damage.playerIndex != targetPlayerIndex && hit.casterIndex == targetPlayerIndex)
            mProgress += QuestParameters.AmountOf(hit, mission.thirdParam) * mDamageSourceTypeList.Matches(hit.damageSource);
        else if (da is SomeoneTurnStartDA start && start.playerIndex == targetPlayerIndex && mDealInOneTurn && !IsPassed) mProgress = 0;
    }
}
