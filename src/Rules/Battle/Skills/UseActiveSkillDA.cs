namespace ZarnGame;

public class UseActiveSkillDA : DisplayActionBase
{
    public int playerIndex;
    public UsingCardInput input;
    public CharacterActiveSkillCardBase playCard;
    public int storedTurnLeft;

    public UseActiveSkillDA(UsingCardInput input, CharacterActiveSkillCardBase playCard)
    {
        this.input = input;
        this.playCard = playCard;
        playerIndex = input.casterIndex;
    }

    public override bool ShouldCheckDeath => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var skill = this.FindPlayer(model, playerIndex).activeSkillCard;
        storedTurnLeft = skill.turnLeft;
        skill.ResetCD(model.turnCount);
        model.AddMissionProgress(playerIndex, EMissionRuleType.UseCharacterSkill, 1, "None");
    }

    /// <summary>Only a ready skill can be used, so undo makes it ready again.</summary>
    public override void Undo(BattleModel model)
    {
        var skill = model.players[playerIndex].activeSkillCard;
        skill.turnLeft = storedTurnLeft;
        skill.IsSkillUsable = true;
    }

    /// <summary>The empty skill marks the row; the history puts the caster's own in its place.</summary>
    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = playerIndex, showCaster = true, skill = new CharacterActiveSkillCardBase(), DAname = GetType().Name }];
}
