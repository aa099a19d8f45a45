namespace ZarnGame;

// New cards at the levels that tables give.
public partial class BattleModel
{
    public AbstractZarnCardBase GetCardDataByID(int id, int lv) => throw new NotImplementedException();

    public int GetArenaSlotCardLv(CardRarityType rarity) => throw new NotImplementedException();

    public int GetArenaSlotCardLv(int playerLv, CardRarityType rarity) => throw new NotImplementedException();

    public AbstractZarnCardBase GetCardByIdWithArenaData(int id) => throw new NotImplementedException();

    public AbstractZarnCardBase GetArenaSlotCard(int playerLv, int id) => throw new NotImplementedException();
}
