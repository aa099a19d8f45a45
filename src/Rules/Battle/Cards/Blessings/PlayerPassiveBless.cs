/*
 * Gives the owner another character's passive buff, or mana if the owner already plays that
 * character. MakePassive builds the buff from the tables, and the owner's buff carrier takes it in
 * and returns the actions to show.
 */
namespace ZarnGame;

/// <summary>Another character's passive. Parameters: character, its level, the mana that the character itself gets instead.</summary>
public class PlayerPassiveBless : BlessBase
{
    public override List<DisplayActionBase> GetDAs(BattleController controller)
    {
        var actions = base.GetDAs(controller);
        if (GetExcel?.intBlessParams is not { } numbers || controller.dataModel.getPlayer(owner) is not { } player) return actions;
        // With parameters 5, 3, 20, an owner playing character 5 gets 20 mana; others get that
        // character's level 3 passive.
        if (numbers[0] == player.characterCard.cardId)
        {
            actions.Add(new ModifyManaDA(owner, numbers[2], EModifyManaSourceType.Bless, false, false, true));
            return actions;
        }
        if (MakePassive(numbers[0], numbers[1]) is not { } passive) return actions;
        passive.PassCharacterData(player);
        // The id drawn here isn't used, but without this step later buff ids would shift, and
        // stored replays depend on them.
        player.buffCarrier.GetNextCounter();
        actions.AddRange(player.buffCarrier.AddBuff(passive, controller.dataModel));
        return actions;
    }

    /// <summary>
    /// Goes from the character's level row to the passive's card row and level numbers; null if a
    /// lookup fails.
    /// </summary>
    private static CharacterPassiveBuffBase? MakePassive(int characterId, int level) =>
        CharCardLevelExcelManager.Instance.GetDataByIdLevel(characterId, level) is { } character
        && BaseCardExcelManager.Instance.GetDataByID(character.PassiveSkillID) is { } row
        && CardLevelExcelManager.Instance.GetDataBy_CardID_Level(character.PassiveSkillID, character.PassiveSkillLv) is { } numbers
            ? CardDataParser.Instance.GetPassiveClassByName(row.cardFunctionID, numbers)
            : null;
}
