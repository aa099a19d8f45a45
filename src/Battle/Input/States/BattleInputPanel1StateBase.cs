using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Says what the player's touches mean at one moment of the battle. This one ignores them all.</summary>
public abstract class BattleInputPanel1StateBase(BattleInputPanel1 panel)
{
    protected BattleInputPanel1 Panel { get; } = panel;

    public virtual void OnStartState() { }

    /// <summary>Another state takes over, possibly in the middle of a press.</summary>
    public virtual void OnLeaveState() { }

    public virtual void OnWaitingAction() { }

    public virtual GameOPResultCode RollDice() => GameOPResultCode.Battle_NotThisPlayersTurn;

    public virtual GameOPResultCode BuyCardFromDeck() => GameOPResultCode.Battle_NotThisPlayersTurn;

    public virtual void OnDiscardSelected(int cardIndex) { }

    public virtual void BeginDragging(BattleCardBehaviourBase card) { }

    public virtual void Dragging(BattleCardBehaviourBase card) { }

    public virtual void EndDragging(BattleCardBehaviourBase card) { }

    public virtual void OnPointerHold(BattleCardBehaviourBase card) { }

    public virtual void OnPointerUp(BattleCardBehaviourBase card) { }

    public virtual void OnDoubleClick(BattleCardBehaviourBase card) { }

    /// <summary>Once in each frame.</summary>
    public virtual void Update() { }

    public virtual void OnKestrande_SlotSelect(MapSlotBehavior slot) { }

    public virtual void OnKestrande_WonderSelect(WonderBehavior wonder) { }

    /// <summary>Neither slot nor wonder was clicked.</summary>
    public virtual void OnKestrande_NothingSelect() { }

    public virtual void OnKestrande_ThrowSlotCard(AbstractZarnCardBase card) { }
}
