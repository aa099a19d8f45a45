using Engine;

namespace ZarnGame.Battle;

/// <summary>An emoji wherever it is shown. It moves according to its mood, and takes clicks only in the modes that give it an action.</summary>
[NeedsRect]
public class SingleEmojiObject : Component
{
    [Part] public ButtonAnimationComponent button = null!;
    [Part] private Image picture = null!;

    /// <summary>Its slot in the loadout.</summary>
    [NotCopied] public int index;
    [NotCopied] public string emojiID = "";
    [NotCopied] private EEmojiType mood;
    [NotCopied] private Action? animStateEndCallback;

    /// <summary>An inactive animator would drop the trigger, so playing waits for the next frame in which the view is shown.</summary>
    [NotCopied] private bool isPlayPending;

    /// <summary>A still picture, grey if the player lacks the emoji.</summary>
    public void InitialAtWait(int index, string emojiID, bool isHas)
    {
        this.index = index;
        Show(emojiID);
        button.SetGrey(!isHas);
    }

    public void InitialAtUsing(int index, string emojiID)
    {
        this.index = index;
        InitialAtSelectionPopup(emojiID, _ => OnClick_Top());
    }

    public void InitialAtBattleSelect(string emojiID, Action<string> callback) => InitialAtSelectionPopup(emojiID, callback);

    public void InitialAtSelectionPopup(string emojiID, Action<string> callback)
    {
        Show(emojiID);
        picture.TakesHits = true;
        button.SetInteractable(() => callback(this.emojiID), interactable: true, showInteractable: true);
    }

    public void InitialAtBattle(string emojiID) => InitialAtChat(emojiID);

    /// <summary>Shows the emoji and plays it. An unknown id shows the default emoji.</summary>
    public void InitialAtChat(string emojiID)
    {
        Show(emojiID);
        PlayAnimationWithoutSound();
    }

    public void RefreshCoolDown(bool isActive) => button.SetInteractableAndGrey(isActive);

    public void PlayAnimationWithoutSound() => isPlayPending = true;

    /// <summary>Emojis have no sounds.</summary>
    public void PlayAnimationWithSound() => PlayAnimationWithoutSound();

    public void OnClick_Top() => PlayAnimationWithoutSound();

    public void SetOnAnimEndCallback(Action? action) => animStateEndCallback = action;

    public void OnAnimStateEnd() => animStateEndCallback?.Invoke();

    protected override void OnFrame()
    {
        if (!isPlayPending) return;
        isPlayPending = false;
        picture.GetComponent<Animator>()!.SetTrigger(mood == EEmojiType.None ? "Play" : $"{mood}");
    }

    private void Show(string id)
    {
        var emojis = MotionEmojiExcelManager.Instance;
        if ((emojis.GetDataByID(id) ?? emojis.GetOneDefault()) is not { } row) return;
        emojiID = row.emojiID;
        mood = row.emojiType;
        picture.Sprite = StaticDataGetter.LoadEmojiIcon(row.emojiName);
    }
}
