using Engine;

namespace ZarnGame.Client;

/// <summary>An entry of the <see cref="ChallengePopup"/>. Subclasses are found by type; each needs a template of its name.</summary>
[NeedsRect]
public abstract class ChallengePrefabBase : Component
{
    protected const string Category = "UIChallengePopup";

    [Part] public Text title = null!;
    [Part] public Text desc = null!;
    [Part] public Text startBtnText = null!;
    [Part] public ButtonAnimationComponent startButton = null!;
    [Part] public SceneObject newTagObj = null!;
    [Part] public SceneObject redHint = null!;
    [Part] public SceneObject endTimeObj = null!;
    [Part] public Text endTimeText = null!;
    [Part] public SceneObject startTimeObj = null!;
    [Part] public Text startTimeText = null!;

    /// <summary>Covers the entry while the player doesn't meet its row of requirements.</summary>
    [Part] public ButtonAnimationComponent_WithLevel lockPanel = null!;

    [Part] public Text errorText = null!;

    /// <summary>Entries stand in ascending order.</summary>
    public abstract int Order { get; }

    public virtual bool isShowRedHint => false;

    /// <summary>Until the entry has been started on this device.</summary>
    public virtual bool isShowNewTag => !LocalData.clientFlagTable.ContainsKey(ClientFlagKey);

    public virtual string ClientFlagKey => GetType().Name;

    /// <summary>The entry's texts are this followed by "Title" and "Desc".</summary>
    protected abstract string TextPrefix { get; }

    protected static ClientLocalData LocalData => ClientDataController.Instance.clientLocalData;

    public bool GetIsOpen() => lockPanel.GetPressEnable();

    public virtual void SetData()
    {
        title.Content = TextOf($"{TextPrefix}Title");
        desc.Content = TextOf($"{TextPrefix}Desc");
        startBtnText.Content = TextOf("StartButtonText");
        ShowEndTime();
        UpdateLevelButton();
    }

    /// <summary>Refreshes the lock and the marks that it hides.</summary>
    public void UpdateLevelButton()
    {
        var isOpen = GetIsOpen();
        lockPanel.Object.Active = !isOpen;
        errorText.Content = isOpen ? "" : lockPanel.GetErrorString();
        startButton.Object.Active = isOpen;
        newTagObj.Active = isOpen && isShowNewTag;
        redHint.Active = isOpen && isShowRedHint;
        if (!isOpen) endTimeObj.Active = startTimeObj.Active = false;
    }

    public virtual void OnClick_Start()
    {
        SetNewTagObj();
        UpdateLevelButton();
        UpdateMainRedHint();
        Open();
    }

    public virtual void ShowEndTime() => endTimeObj.Active = startTimeObj.Active = false;

    /// <summary>Runs each frame while the entry is shown and open.</summary>
    public virtual void UpdateEndTime() { }

    public virtual void SetNewTagObj()
    {
        LocalData.clientFlagTable.TryAdd(ClientFlagKey, "true");
        LocalData.ClientFlagsSetToPlayerPref();
    }

    protected static string TextOf(string id) => Localizer.GetLocalization(Category, id);

    protected static void UpdateMainRedHint() => ClientDataController.Instance.NotifyChanged(PlayerChange.Flags);

    /// <summary>Shows the entry's own screen.</summary>
    protected abstract void Open();

    protected override void OnFrame()
    {
        if (!lockPanel.Object.Active && Player.playerDBEntity is not null) UpdateEndTime();
    }
}
