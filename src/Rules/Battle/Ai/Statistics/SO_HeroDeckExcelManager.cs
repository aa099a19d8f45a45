/*
 * Gives the deck of a hero at an arena level, from the statistics if a row fits and from a fixed
 * list otherwise.
 */
namespace Morvia.Game.Entity;

public sealed class SO_HeroDeckExcelManager : ExcelManager<SO_HeroDeckExcelManager, SO_HeroDeckExcelEntity, int>
{
    private readonly RowGroups<int, SO_HeroDeckExcelEntity> rowsOf;

    public SO_HeroDeckExcelManager() => rowsOf = GroupBy(row => row.charId);

    /// <summary>Returns a new list; heroes without statistics get a default deck.</summary>
    public List<int> GetDeck(int hero, int level) =>
        rowsOf.Find(hero)?.Find(row => row.IsArenaInRange(level))?.Cards ?? DefaultDeck(GameDefinitions.Instance);

    /// <summary>
    /// Used also when the hero has rows but none covers the level. Like a row's Cards it has eight
    /// entries.
    /// </summary>
    private static List<int> DefaultDeck(GameDefinitions ids) =>
    [
        ids.CARD_ID_Missile, ids.CARD_ID_OneStep, ids.CARD_ID_BasicBomb, ids.CARD_ID_RoadBlock,
        ids.CARD_ID_FireTrap, ids.CARD_ID_SpikeGloves, ids.CARD_ID_BANANA, ids.CARD_ID_Poison,
    ];
}
