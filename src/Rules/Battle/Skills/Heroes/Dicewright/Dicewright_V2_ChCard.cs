/*
 * Picks one active skill at random from those of the legendary characters and gives it to the
 * target as a card. GetSvipActiveList builds the pool from the tables on each call. UseActiveSkill
 * returns null for an empty pool, so the pick in GetEffects has something to choose from when
 * reached that way.
 */
namespace ZarnGame;

/// <summary>Gives the target the skill of some legendary character.</summary>
public class Dicewright_V2_ChCard : CharacterActiveSkillCardBase
{
    public override int getRandomRequireCount() => 1;

    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        GetSvipActiveList().Count == 0 ? null : base.UseActiveSkill(controller, input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var skills = GetSvipActiveList();
        return [Give(skills.ChooseBy(input.randomValues[0]), input)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var skills = GetSvipActiveList();
        // The count is tested first, so no index is drawn for an empty pool.
        return IsSkillUsable && skills.Count > 0 ? [Give(skills[RandomGenerator.nextInt(0, skills.Count)], input)] : [];
    }

    /// <summary>The skills of the legendary characters at this skill's level, or the lowest that they have.</summary>
    private List<int> GetSvipActiveList()
    {
        var (table, level) = (CharCardLevelExcelManager.Instance, cardLevelExcel!.cardLevel);
        // A character without a row at this level falls back on its lowest one, and OfType drops
        // those with no row at all, since it filters out null. At level 3, a character with rows 1
        // and 2 adds the skill of row 1.
        return [.. BaseCardExcelManager.Instance.GetDataListWithRarity(CardRarityType.legendary)
            .Select(card => table.GetDataByIdLevel(card.id, level) ?? table.GetDataBy_CardID_WithLeastLevel(card.id))
            .OfType<CharCardLevelExcelEntity>()
            .Select(static row => row.ActiveSkillID)];
    }

    private GainOneCardDA Give(int skill, UsingCardInput input) => new(
        input.targetPlayerIndex, skill, cardLevelExcel!.cardLevel, ECardGetType.DicewrightActiveSkill, input.targetPlayerIndex,
        canGetMoreCards: true, closeAnimation: false);
}
