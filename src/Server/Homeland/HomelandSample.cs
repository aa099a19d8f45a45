namespace ZarnGame.Server;

/// <summary>The veteran owns two of most decorations, and pieces of the rarest: enough to combine some of them.</summary>
internal sealed class HomelandSample : ServerService, IAccountStageHook
{
    private const int Pieces = 12;

    public void Advance(Account account, AccountStage stage)
    {
        Homelands.GiveFirstLayout(account);
        account.Data.SetFlag("MentionHomelandOpens", "true");
        if (stage != AccountStage.Veteran) return;

        new ApplyFinalRewardGOP(
        [
            .. HomeLandFacilityExcelManager.Instance.GetList().Where(static deco => deco.IsGachible).Select(static deco => new SingleFinalRewardData
            {
                rewardType = deco.decoRarity < EDecoRarity.SR ? FinalRewardType.Decoration : FinalRewardType.DecorationPieces,
                stringParam = deco.DecoID,
                quantity = deco.decoRarity < EDecoRarity.SR ? 2 : Pieces,
            }),
        ]).execute(account.Data);
    }
}
