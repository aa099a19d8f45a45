using Engine;

namespace ZarnGame.Battle;

/// <summary>What the lower strip shows, and what taps on the board mean to it. This one ignores them.</summary>
public abstract class BattleBStateBase
{
    public EBattleBState battleState { get; private set; }

    protected BattleBottomArea bottomArea { get; private set; } = null!;

    protected BattleInputPanel1 Panel => bottomArea.inputPanel;

    public void Init(EBattleBState key, BattleBottomArea area)
    {
        battleState = key;
        bottomArea = area;
    }

    public abstract void OnStart();

    public virtual void OnClick_Skill_PrevStep() { }

    public virtual void OnClick_Skill_NextStep() { }

    public virtual void OnClick_Slot(MapSlotBehavior slot) { }

    public virtual void OnClick_Wonder(WonderBehavior wonder) { }

    /// <summary>Neither slot nor wonder was clicked.</summary>
    public virtual void OnClick_Nothing() { }

    /// <summary>Of several things that overlap under the pointer, finds the one that this state can use.</summary>
    internal virtual BoardPointer UnderPointer() => BoardPointer.At(World.Current.Input.PointerPosition);

    public virtual void SyncUpdate() { }

    public virtual void Dispose() { }

    protected static void CloseControlBar() => OverlapUIManager.Instance.ClosePopupDirectly(typeof(BattleCardControlArea));

    /// <summary>The board is light again.</summary>
    protected static void StopBlackBack() => DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(GameDefinitions.Instance.UltBlack, 0);

    /// <summary>Ends aiming and removes all its marks and popups.</summary>
    protected void EndAiming()
    {
        StopBlackBack();
        bottomArea.question.Close();
        bottomArea.CloseAllRelatedPopup();
        Panel.RemoveAllSlotEffects();
        bottomArea.ShowHide_TrashButton(false);
        CloseControlBar();
        EndNumbering();
    }

    /// <summary>Whoever chose a throw saw where it leads, without the names in front.</summary>
    protected static void EndNumbering()
    {
        DisplayerHandler.Instance.hidesLifeBars = false;
        ClientBattleControllerBase.Instance?.EndNumberingOthers();
    }
}
