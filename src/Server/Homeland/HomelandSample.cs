/*
 * Prepares the homeland of an account that is advanced to a stage. The first layout and the flag
 * are given at whatever stage, the decorations and pieces only to the veteran.
 */
namespace ZarnGame.Server;

/// <summary>The veteran owns two of most decorations, and pieces of the rarest: enough to combine some of them.</summary>
internal sealed class HomelandSample : ServerService, IAccountStageHook
{
    public void Advance(Account account, AccountStage stage)
    {
        // Does nothing if the account already has a layout, so a later stage doesn't replace it.
        Homelands.GiveFirstLayout(account);
        account.Data.SetFlag("MentionHomelandOpens", "true");
        if (stage != AccountStage.Veteran) return;

        // Two more than one SR combination requires: if that were 10, the veteran would get 12 and
        // keep 2 after combining.
        var pieces = HomeLandDecoRarityExcelManager.Instance.GetDataByID($"{EDecoRarity.SR}")!.requirNum + 2;
        new ApplyFinalRewardGOP(
        [
            .. HomeLandFacilityExcelManager.Instance.GetList().Where(static deco => deco.IsGachible).Select(deco => new SingleFinalRewardData
            {
                rewardType = deco.decoRarity < EDecoRarity.SR ? FinalRewardType.Decoration : FinalRewardType.DecorationPieces,
                stringParam = deco.DecoID,
                quantity = deco.decoRarity < EDecoRarity.SR ? 2 : pieces,
            }),
        ]).execute(account.Data);
    }
}
