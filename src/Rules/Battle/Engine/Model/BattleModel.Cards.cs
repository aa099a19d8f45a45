/*
 * Makes cards by id and initialises them at a level that is either given or looked up by the
 * card's rarity, in arenaData or in the row of a player level.
 */
namespace ZarnGame;

// New cards at the levels that tables give.
public partial class BattleModel
{
    public AbstractZarnCardBase GetCardDataByID(int id, int lv)
    {
        var card = CardDataParser.Instance.MakeCard(id);
        card.initWithLevel(lv);
        return card;
    }

    /// <summary>
    /// Needs arenaData to be set; the exclamation mark only silences the compiler and checks
    /// nothing.
    /// </summary>
    public int GetArenaSlotCardLv(CardRarityType rarity) => arenaData!.GetSlotCardLevelByRarity(rarity);

    public int GetArenaSlotCardLv(int playerLv, CardRarityType rarity) =>
        PlayerLevelUpExcelManager.Instance.GetDataByLv(playerLv)!.GetSlotCardLevelByRarity(rarity);

    public AbstractZarnCardBase GetCardByIdWithArenaData(int id) =>
        GetCardDataByID(id, GetArenaSlotCardLv(BaseCardExcelManager.Instance.GetRarityById(id)));

    public AbstractZarnCardBase GetArenaSlotCard(int playerLv, int id) =>
        GetCardDataByID(id, GetArenaSlotCardLv(playerLv, BaseCardExcelManager.Instance.GetRarityById(id)));
}
