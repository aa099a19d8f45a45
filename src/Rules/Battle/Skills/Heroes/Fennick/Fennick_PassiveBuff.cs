namespace ZarnGame;

/// <summary>Gives its holder's skill as a card each time they have walked so many steps.</summary>
public class Fennick_PassiveBuff : CharacterPassiveBuffBase
{
    /// <summary>Steps to the next card.</summary>
    private int currentStepCount;
    private readonly int stepCountNeeded;
    private readonly int activeSkillCardId;

    public Fennick_PassiveBuff(CardLevelExcelEntity levelRow) : base(levelRow)
    {
        currentStepCount = stepCountNeeded = (int)levelRow.param1;
        activeSkillCardId = FillActiveSkillCardId();
    }

    /// <summary>The skill that goes with this passive.</summary>
    private int FillActiveSkillCardId() => CharCardLevelExcelManager.Instance.GetList()
        .FindLast(row => row.PassiveSkillID == passiveCardLevel.cardID && row.cardLevel == passiveCardLevel.cardLevel)?.ActiveSkillID ?? 0;

    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) => currentStepCount > 1
        ? [Count(-1)]
        : [Count(-currentStepCount), GiveCard(activeSkillCardId, passiveCardLevel.cardLevel), Count(stepCountNeeded)];

    private ModifyBuffDA Count(int change) => new(buffCarrier.ownerPlayer.playerIndex, buffId, [change], this);

    public override void ModifySelf(List<float> value)
    {
        if (value is [var change, ..]) currentStepCount += (int)change;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(currentStepCount);
}
