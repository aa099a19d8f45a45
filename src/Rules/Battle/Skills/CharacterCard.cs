/*
 * Ties a character id and level to their table rows and builds the passive that the level unlocks.
 * GetPassiveBuffsDA follows the level row to the passive's two rows, has the parser create the
 * buff, and returns null if any link is missing.
 */
namespace ZarnGame;

/// <summary>A player's character at its level.</summary>
public class CharacterCard : AbstractZarnCardBase
{
    public int cardId;
    public int cardLevel;

    public CharacterCard() { }

    public CharacterCard(int cardId, int cardLevel)
    {
        this.cardId = cardId;
        this.cardLevel = cardLevel;
        cardBaseExcel = BaseCardExcelManager.Instance.GetDataByID(cardId);
    }

    /// <summary>
    /// A row once found is kept, so a later change of cardId or cardLevel doesn't reach it; a null
    /// result is looked up again at the next access.
    /// </summary>
    public CharCardLevelExcelEntity? charCardLevel => field ??= CharCardLevelExcelManager.Instance.GetDataByIdLevel(cardId, cardLevel);

    public CharCardExtendExcelEntity? charCardExcel => field ??= CharCardExtendExcelManager.Instance.GetDataByID(cardId);

    public override CharacterCard Clone() => (CharacterCard)MemberwiseClone();

    /// <summary><c>null</c> below the level that unlocks the passive.</summary>
    public virtual List<CharacterPassiveBuffBase>? GetPassiveBuffsDA(PlayerBase player)
    {
        if (charCardLevel is not { } level || level.cardLevel < GameDefinitions.Instance.CHAR_PASSIVE_ENABLE_LV) return null;
        if (BaseCardExcelManager.Instance.GetDataByID(level.PassiveSkillID) is not { } row) return null;
        if (CardLevelExcelManager.Instance.GetDataBy_CardID_Level(level.PassiveSkillID, level.PassiveSkillLv) is not { } numbers) return null;
        if (CardDataParser.Instance.GetPassiveClassByName(row.cardFunctionID, numbers) is not { } passive) return null;
        // Must come before the buff is used: passives such as LowLifePassiveBase compute their
        // life threshold from the player here.
        passive.PassCharacterData(player);
        return [passive];
    }
}
