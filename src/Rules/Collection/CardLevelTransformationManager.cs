namespace ZarnGame;

/// <summary>Translates the level of a battle player's character into the level of another rarity that comes nearest in strength.</summary>
public class CardLevelTransformationManager
{
    Dictionary<CardRarityType, OrderedDictionary<int, CardLevelTransExcelEntity>> cardLevelTransTable = [];

    public int characterLevel { get; private set; }

    public void init(int characterLevel)
    {
        this.characterLevel = characterLevel;
        cardLevelTransTable = CardLevelTransExcelManager.Instance.GetAllDic();
    }

    public int GetResourceLevel(CardRarityType rarity, int level) =>
        cardLevelTransTable.ContainsKey(rarity) ? TransformLevel(CardRarityType.character, level, rarity) : 1;

    /// <summary>Of equally near levels the one met first in the table counts, not the lower one.</summary>
    public int TransformLevel(CardRarityType inputRarity, int inputLv, CardRarityType targetRarity)
    {
        float strength = cardLevelTransTable[inputRarity][inputLv].strength;
        return cardLevelTransTable[targetRarity].Values.MinBy(row => Math.Abs(row.strength - strength))!.lv;
    }
}
