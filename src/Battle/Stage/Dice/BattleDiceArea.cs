using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The button that throws the dice, with all that is to be known about the next throw: whose turn it is, a value that is
/// fixed already, and what keeps the player from walking.
/// </summary>
[NeedsRect]
public partial class BattleDiceArea : Component
{
    private const string Asleep = "ToNotActive";
    private const string Awake = "ToActive";
    private const string Beckoning = "ToHint";

    [Part] public ButtonAnimationComponent btnDiceMain = null!;
    [Part] public SceneObject btnDiceBG = null!;
    [Part] public Animator btnDiceAnimator = null!;
    [Part] public SceneObject objSelfText = null!;
    [Part] public SceneObject objEnemyText = null!;
    [Part] public SceneObject objStatusArea = null!;
    [Part] public Image imgStatus = null!;
    [Part] public Image imgDiceValue = null!;
    [NotCopied] private Action? onRollDice;
    [NotCopied] private EBattleBState currentStatus;

    public void InitOnce(Action onRollDice) => this.onRollDice = onRollDice;

    public void OnClick_RollDice() => onRollDice?.Invoke();

    public void SetDiceArea_StartGame()
    {
        Set(EBattleBState.StartGame, isOwnTurn: true, isUsable: true);
        RefreshButtonState(true);
    }

    /// <param name="isUsable">The battle takes a throw now.</param>
    public void SetDiceArea_PlayerIdle(bool isUsable)
    {
        Set(isUsable ? EBattleBState.PlayerIdle : EBattleBState.EnemyIdle, isOwnTurn: true, isUsable);
        RefreshButtonState(GetComponentInParent<BattleInputPanel1>() is not { } panel || panel.handPanelV3.HaveRecommandUseHandCard());
    }

    public void SetDiceArea_EnemyIdle()
    {
        Set(EBattleBState.EnemyIdle, isOwnTurn: false, isUsable: false);
        RefreshButtonState(true);
    }

    public void SetDiceArea_CardUsing() => Set(EBattleBState.Card_General, isOwnTurn: true, isUsable: false);

    public void SetDiceArea_CloseAll() => btnDiceMain.SetInteractableAndGrey(false);

    public void RefreshDiceArea(bool isEnabled)
    {
        btnDiceMain.SetInteractableAndGrey(isEnabled);
        if (isEnabled) return;
        currentStatus = EBattleBState.EnemyIdle;
        RefreshButtonState(true);
    }

    /// <summary>The button beckons when throwing is the sensible thing to do.</summary>
    /// <param name="isEnoughMana">There is still something worth playing.</param>
    public void RefreshButtonState(bool isEnoughMana)
    {
        if (!Object.ActiveInHierarchy) return;
        switch (currentStatus)
        {
            case EBattleBState.StartGame or EBattleBState.EnemyIdle:
                btnDiceAnimator.SetTrigger(Asleep);
                break;
            case EBattleBState.PlayerIdle when isEnoughMana:
                btnDiceAnimator.ResetTrigger(Beckoning);
                btnDiceAnimator.SetTrigger(Awake);
                break;
            case EBattleBState.PlayerIdle:
                btnDiceAnimator.ResetTrigger(Awake);
                btnDiceAnimator.SetTrigger(Beckoning);
                break;
        }
    }

    /// <summary>How far the next throw will lead for certain; nothing when negative.</summary>
    public void SetDiceValue(int diceValue)
    {
        imgDiceValue.Object.Active = diceValue >= 0;
        if (diceValue < 0) return;
        var number = StaticDataGetter.FindAsset<Sprite>("Sprite/Dice/", $"Roll-{diceValue:00}");
        imgDiceValue.Sprite = number != null ? number : StaticDataGetter.LoadDiceRoll();
    }

    /// <summary>Shows the buff that restricts the player's throw.</summary>
    public void SetDiceStatus(EBuffType buffType)
    {
        var status = DiceStatusExcelManager.Instance.GetDataByID($"{buffType}Buff");
        objStatusArea.Active = status is not null;
        if (status is not null) imgStatus.Sprite = StaticDataGetter.LoadDiceStatus(status.iconName);
    }

    private void Set(EBattleBState status, bool isOwnTurn, bool isUsable)
    {
        currentStatus = status;
        btnDiceMain.Object.Active = btnDiceBG.Active = true;
        btnDiceMain.SetInteractableAndGrey(isUsable);
        objSelfText.Active = isOwnTurn;
        objEnemyText.Active = !isOwnTurn;
    }
}
