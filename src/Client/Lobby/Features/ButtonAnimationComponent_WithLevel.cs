using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Leads to a feature that opens when the player has come far enough. Until then it looks locked and says why
/// when pressed.
/// </summary>
public partial class ButtonAnimationComponent_WithLevel : ButtonAnimationComponent
{
    private const float ReasonSeconds = 1.5f;

    /// <summary>The feature's row in the table of requirements.</summary>
    public string SystemConstraintId = "";

    [NotCopied] private SystemConstraintExcelEntity? mSystemExcel;
    public Graphic? lockImage;
    public SceneObject? redHint;

    /// <summary>Shown while the feature is open.</summary>
    public List<SceneObject> hideObjects = [];

    /// <summary>Shown while it is locked.</summary>
    public List<SceneObject> showObjectsWhenLock = [];

    /// <summary>Shown while locked, but hidden as soon as the unlock animation begins.</summary>
    public List<SceneObject> showObjectsWhenLockButNotShowWhenLockingAnim = [];
    public SceneObject? unlockEffect;
    [NotCopied] private bool mIsEnable;

    /// <summary>The game has nothing behind the button, so it stays locked whatever its row says.</summary>
    [field: NotCopied]
    public bool LeadsNowhere { get; set; }

    /// <summary><c>null</c> if the feature has no table row; it then stays locked.</summary>
    public SystemConstraintExcelEntity? systemExcel => mSystemExcel ??= SystemConstraintExcelManager.Instance.GetDataByID(SystemConstraintId);

    public bool isEnable
    {
        get => mIsEnable;
        set
        {
            if (value == mIsEnable) return;
            // Interactable even when locked, so that a press can explain why.
            SetInteractable(true);
            mIsEnable = value;
            ShowState(value);
        }
    }

    public bool GetPressEnable() => IsQualified(out _, out _);

    public bool GetSystemAvalible() => systemExcel is { systemAvalible: true };

    /// <summary>Why it is locked.</summary>
    public string GetErrorString()
    {
        IsQualified(out var reason, out _);
        return reason;
    }

    public void SetEnable(bool toToEnable, bool forceRefresh = false)
    {
        if (forceRefresh) isEnable = !toToEnable;
        isEnable = toToEnable;
    }

    /// <param name="count">The number on the hint; 0 for an exclamation mark.</param>
    public void ShowHint(bool isShown, int count = 0)
    {
        if (redHint == null) return;
        redHint.Active = isShown;
        if (redHint.GetComponentInChildren<Text>(includeInactive: true) is { } text) text.Content = count > 0 ? $"{Math.Min(count, 99)}" : "!";
    }

    /// <summary>The only thing that a click does from now on.</summary>
    public void SetOnClickDelegate(Action? action)
    {
        CallBackFunction.RemoveAll();
        if (action is not null) CallBackFunction.Add(action);
    }

    public override void PointerUpCallBack()
    {
        if (!shouldCallBack) return;
        isEnable = IsQualified(out var reason, out var requirement);
        if (isEnable) CallBackFunction.Invoke();
        else Explain(reason, requirement);
    }

    /// <summary>Says why it is locked, and lets the lobby point at what is missing.</summary>
    public static void Explain(string reason, string requirement)
    {
        if (MainPanel.Loaded is { } lobby) lobby.IslockedAction(requirement);
        Screens.ShowLifeTimeMessage(reason, ReasonSeconds);
    }

    private bool IsQualified(out string reason, out string requirement)
    {
        if (!LeadsNowhere && systemExcel is { } feature) return feature.CheckIfPlayerQualified(Player, out reason, out requirement);
        reason = Localizer.GetLocalization("UISystemConstraint", "UnknownReason");
        requirement = "";
        return false;
    }

    private void ShowState(bool isOpen)
    {
        var method = systemExcel is { } feature ? feature.disableMethod : ESystemConstraint_DisableMethod.Normal;
        if (method == ESystemConstraint_DisableMethod.None) return;
        if (lockImage != null) lockImage.Object.Active = !isOpen;
        Switch(showObjectsWhenLock, !isOpen);
        Switch(showObjectsWhenLockButNotShowWhenLockingAnim, !isOpen);
        if (method == ESystemConstraint_DisableMethod.Inactive)
        {
            Object.Active = isOpen;
            return;
        }
        SetGrey(!isOpen);
        Switch(hideObjects, isOpen);
    }

    private static void Switch(List<SceneObject> things, bool on)
    {
        foreach (var thing in things)
        {
            if (thing != null) thing.Active = on;
        }
    }
}
