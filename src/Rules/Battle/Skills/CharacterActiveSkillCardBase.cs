namespace ZarnGame;

/// <summary>A character's skill: a card that costs no mana but must cool down. This class itself has no effect.</summary>
public class CharacterActiveSkillCardBase : AbstractZarnCardBase
{
    public bool IsSkillUsable { get; set; }
    /// <summary>Turns until it is ready.</summary>
    public int turnLeft;
    /// <summary>The cooldown in turns.</summary>
    public int CD;
    public int charCardID = -1;

    public override CharacterActiveSkillCardBase Clone() => (CharacterActiveSkillCardBase)MemberwiseClone();

    public void initAsActiveSkill(PlayerBase player, int characterId, int level) => throw new NotImplementedException();

    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input) => throw new NotImplementedException();

    /// <summary>None when the skill isn't ready.</summary>
    public virtual List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        throw new NotImplementedException();

    /// <summary>Played as an ordinary card: the player's own skill keeps its cooldown.</summary>
    public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input) =>
        throw new NotImplementedException();

    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input) { }

    public virtual void OnTurnStart(int turn) => throw new NotImplementedException();

    public virtual void ResetCD(int turn) => throw new NotImplementedException();

    public static bool IsActiveSkillAndUsedFromDeck(AbstractZarnCardBase card) =>
        card is CharacterActiveSkillCardBase { isFromDeck: true };
}
