namespace ZarnGame;

/// <summary>The skill of a character without one.</summary>
public class Blank_ChCard : CharacterActiveSkillCardBase
{
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) => null;
}
