/*
 * Checks the tables of wonders, from the wonder through its levels, powers and skins to the looks
 * of a skin in battle. Links are checked towards the parent row: a look needs its skin, and a skin
 * its wonder unless it is the Empty placeholder.
 */
namespace ZarnGame.Content;

internal sealed class WonderReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<WonderExcelEntity>(wonder =>
        {
            check.Sprite("Sprite/Wonder/", wonder.iconName);
            check.Rows<AttrNameExtendExcelEntity>(
                [wonder.param1Name, wonder.param2Name, wonder.param3Name, wonder.param4Name, wonder.param5Name, wonder.param6Name]);
        });
        check.Each<WonderLevelExcelEntity>(level => check.Row<WonderExcelEntity>(level.wonderID));
        check.Each<WonderPowerExcelEntity>(power => check.Row<WonderExcelEntity>(power.wonderID));
        check.Each<WonderSkinExcelEntity>(skin =>
        {
            // The placeholder for skins to come belongs to no wonder.
            if (skin.wonderType == EWonderType.Empty) return;
            // The enum value itself is the id that is looked up among the wonders.
            check.Row<WonderExcelEntity>(skin.wonderType);
            check.Sprite("Sprite/WonderSkinIcon/", skin.iconImage);
        });
        check.Each<WonderSkinPrefabExcelEntity>(look =>
        {
            check.Row<WonderSkinExcelEntity>(look.wonderSkinId);
            check.Sprite("Sprite/WonderInBattle/", look.imageName);
        });
    }
}
