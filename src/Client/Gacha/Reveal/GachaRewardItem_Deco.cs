/*
 * Shows a drawn decoration with its picture, count and a tag for a new one. Init looks it up by id
 * and passes it to Show, which the variant for pieces extends. The tag compares with what the
 * player owns at that moment, so Show has to run before the draw is added to the player's data.
 */
using Engine;

namespace ZarnGame.Client;

public class GachaRewardItem_Deco : GachaRewardItem_Base
{
    [Part] protected SceneObject newTag = null!;
    [Part] private Image decoImg = null!;
    [Part] private Text itemNum = null!;

    [NotCopied] private HomeLandFacilityExcelEntity? decoExcel;

    /// <summary>
    /// False as long as no decoration is set, since a comparison with null is false.
    /// </summary>
    protected override bool IsHigh => decoExcel?.decoRarity >= EDecoRarity.SR;

    public override void Init(SingleFinalRewardData reward)
    {
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(reward.stringParam) is { } deco) Show(deco, reward.quantity, showMarks: true);
        else Log.Error($"No Deco Excel Data with id : {reward.stringParam}");
    }

    /// <param name="quantity">Hidden unless it is above 0.</param>
    protected virtual void Show(HomeLandFacilityExcelEntity deco, int quantity, bool showMarks)
    {
        decoExcel = deco;
        decoImg.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon(deco.UIImage);
        itemNum.Content = Counts.Times(quantity);
        itemNum.Object.Active = quantity > 0;
        // Missing data about owned decorations counts as not owning this one. Without marks there
        // is neither a tag nor particles.
        newTag.Active = showMarks && Player.playerOwnedDecoData?.ContainsKey(deco.DecoID) != true;
        if (showMarks && deco.decoRarityExcel is { } rarity) AddParticles(rarity.rarityParticalPrefab);
    }
}
