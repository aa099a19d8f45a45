using System.Globalization;

namespace ZarnGame;

/// <summary>
/// A character's skill: a card that costs no mana but must cool down. This class itself has no effect; skills say theirs
/// in <see cref="AbstractZarnCardBase.GetEffects"/>.
/// </summary>
public partial class CharacterActiveSkillCardBase : AbstractZarnCardBase
{
    public bool IsSkillUsable { get; set; }
    /// <summary>Turns until it is ready.</summary>
    public int turnLeft;
    /// <summary>The cooldown in turns.</summary>
    public int CD;
    public int charCardID = -1;
    private bool m_isUsed;

    protected virtual bool IsOnceInABattle => false;

    /// <summary>It won't be ready again in this battle.</summary>
    public bool IsSpent => IsOnceInABattle && m_isUsed && !IsSkillUsable;

    public override CharacterActiveSkillCardBase Clone() => (CharacterActiveSkillCardBase)MemberwiseClone();

    public void initAsActiveSkill(PlayerBase player, int characterId, int level)
    {
        isFromDeck = true;
        if (CharCardLevelExcelManager.Instance.GetDataByIdLevel(characterId, level) is not { } row) return;
        cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(row.ActiveSkillID, row.ActiveSkillLv);
        charCardID = row.charCardId;
        if (cardBaseExcel == null) return;
        CD = turnLeft = cardLevelExcel?.coolDown ?? 0;
        IsSkillUsable = false;
    }

    /// <summary>Costs no mana. A skill played as a card needs no cooldown either.</summary>
    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        if (cardBaseExcel == null) return GameOPResultCode.Battle_ActiveSkillIsNull;
        if (input.isFromDeck && !IsSkillUsable) return GameOPResultCode.Battle_ActiveSkillIsInCD;
        return CheckWithoutMana(controller, input);
    }

    /// <summary>Returns <c>null</c> if the skill isn't ready.</summary>
    public virtual List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) => !IsSkillUsable ? null :
    [
        new UseActiveSkillDA(input, this),
        new CutInDA(
            ECutInType.Ultimate, cardBaseExcel!.id.ToString(CultureInfo.InvariantCulture), input.casterIndex, input.targetPlayerIndex,
            cardLevelExcel?.cardLevel ?? 1, 0),
        .. GetEffects(controller.dataModel, input),
    ];

    /// <summary>Played as an ordinary card: the player's own skill keeps its cooldown.</summary>
    public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input)
    {
        var actions = UseActiveSkill(controller, input) ?? [];
        actions.RemoveAll(static action => action is UseActiveSkillDA or CutInDA);
        return actions;
    }

    private static bool CoolsByTurn => GameDefinitions.Instance.ActiveSkill_COOL_DOWN_BY_TURN;

    /// <summary>The owner's turn starts.</summary>
    /// <param name="turn">The round, which counts when skills are ready in fixed rounds.</param>
    public virtual void OnTurnStart(int turn)
    {
        if (IsSkillUsable || IsSpent) return;
        turnLeft = TurnsLeftAfterTurnStart(turn);
        IsSkillUsable = turnLeft == 0;
    }

    /// <summary>The cooldown that remains once the owner's coming turn has started; 0 if the skill is ready by then.</summary>
    public int TurnsLeftAfterTurnStart(int turn) =>
        IsSkillUsable ? 0 : IsSpent ? int.MaxValue : Math.Max(0, CoolsByTurn ? turnLeft - 1 : RestOfCycle(turn) % Math.Max(1, CD));

    public virtual void ResetCD(int turn)
    {
        IsSkillUsable = false;
        m_isUsed = true;
        turnLeft = CoolsByTurn ? CD : RestOfCycle(turn);
    }

    private int RestOfCycle(int turn) => CD == 0 ? 0 : CD - turn % CD;

    public static bool IsActiveSkillAndUsedFromDeck(AbstractZarnCardBase card) =>
        card is CharacterActiveSkillCardBase { isFromDeck: true };
}
