namespace ZarnGame;

// The rule objects of character, skill and deck, made from the ids on first use.
public partial class BattlePlayerInfo
{
    private CharacterCard? mCharacterCard;
    private CharacterActiveSkillCardBase? mActiveSkillCardWithClass;
    private List<AbstractZarnCardBase>? mDeckWithCardClass;
    private Dictionary<int, CardDBEntity>? mPlayerCardsData;

    public CharacterCard? characterCard
    {
        get
        {
            if (mCharacterCard == null) ParseCharacterCard_FromDataToBattle();
            return mCharacterCard;
        }
    }

    public CharacterActiveSkillCardBase? activeSkillCardWithClass
    {
        get
        {
            // A character may have no skill; asking for it must not parse the deck anew each time.
            if (mCharacterCard == null) ParseCharacterCard_FromDataToBattle();
            return mActiveSkillCardWithClass;
        }
    }

    public List<AbstractZarnCardBase> deckWithCardClass
    {
        get
        {
            if (mDeckWithCardClass == null) ParseCards_FromDataToBattle();
            return mDeckWithCardClass!;
        }
    }

    /// <summary>The owned cards by id.</summary>
    public Dictionary<int, CardDBEntity> playerCardsData
    {
        get
        {
            if (mPlayerCardsData == null) ParseCardLevels_FromDataToBattle();
            return mPlayerCardsData!;
        }
    }

    /// <returns>The player's level of the card; -1 if they don't own it.</returns>
    public int GetLevelOf(int cardId)
    {
        // Battles ask for a few cards only, which isn't worth the records of all.
        if (mPlayerCardsData == null) return playerCardsLevelTable.GetValueOrDefault(cardId, -1);
        return mPlayerCardsData.TryGetValue(cardId, out var card) ? card.CardLevel : -1;
    }

    public void ParseCharacterCard_FromDataToBattle()
    {
        mDeckWithCardClass = null;
        mCharacterCard = null;
        mActiveSkillCardWithClass = null;
        var characterId = playerDeck.CharacterCardId;
        if (BaseCardExcelManager.Instance.GetDataByID(characterId) == null) return;
        mCharacterCard = new CharacterCard(characterId, playerCardsLevelTable.GetValueOrDefault(characterId, 1));
        mActiveSkillCardWithClass = MakeActiveSkill(mCharacterCard.charCardLevel);
    }

    /// <returns>null if a row or the skill's class is missing.</returns>
    private static CharacterActiveSkillCardBase? MakeActiveSkill(CharCardLevelExcelEntity? level)
    {
        if (level == null || BaseCardExcelManager.Instance.GetDataByID(level.ActiveSkillID) is not { } row) return null;
        if (CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) is not CharacterActiveSkillCardBase skill) return null;
        skill.cardBaseExcel = row;
        skill.cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(level.ActiveSkillID, level.cardLevel);
        return skill;
    }

    public void ParseCards_FromDataToBattle()
    {
        mDeckWithCardClass = [];
        foreach (var slot in playerDeck.GetCardsList())
        {
            if (slot.excelData is not { } row || CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) is not { } card) continue;
            card.cardBaseExcel = row;
            mDeckWithCardClass.Add(card);
        }
    }

    public void ParseCardLevels_FromDataToBattle() => mPlayerCardsData = playerCardsLevelTable.ToDictionary(
        static owned => owned.Key, static owned => new CardDBEntity { CardID = owned.Key, CardLevel = owned.Value });
}
