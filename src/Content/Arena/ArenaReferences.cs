/*
 * Checks the arena tables for ids, maps and sprites that lead nowhere, and for lists of the wrong
 * length. Arenas point to settings through mapIds, and the settings in turn are checked for the
 * files they name.
 */
namespace ZarnGame.Content;

internal sealed class ArenaReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<ArenaExcelEntity>(arena =>
        {
            check.Rows<ArenaSettingExcelEntity>(arena.mapIds);
            // The check of the rows above has nothing to look at in an empty list, so emptiness
            // needs its own rule.
            check.Require(arena.mapIds.Count > 0, "it needs a board");
            check.Row<MailTemplateExcelEntity>(arena.enterRankReward);
            check.Require(arena.slotCardLevel.Count == 3, "slotCardLevel holds the levels of normal, rare and epic cards");
        });
        check.Each<ArenaSettingExcelEntity>(setting =>
        {
            check.Map(setting.mapFileName);
            check.Sprite("Sprite/BattleBG/", setting.bgName);
            check.Sprite("Sprite/MapInMain/", setting.miniMapIconName);
            check.Sprite("Sprite/Slot/", setting.imagesToShowInSingleMode);
            check.Sprite("Sprite/Map/", setting.islandName, setting.FierceIslandName, setting.mainIslandName);
        });
        check.Each<PlayerLevelUpExcelEntity>(level =>
            check.Require(level.slotCardLevel.Count == 3, "slotCardLevel holds the levels of normal, rare and epic cards"));
    }
}
