/*
 * Shows a quest's text and its verdict, in battle and in popups. Each SetData method goes through
 * Begin, which clears the marks and the memory of a played animation. After that the battle calls
 * UpdateInBattle while the quest is undecided, and SuccessInBattle or FailInBattle once it is;
 * these meet in Decide, which calls Play when the verdict is new. Text and colour go through
 * virtual setters, so a subclass can draw them by other means.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One quest as a line with a tick or a cross. The plain quest to win the battle is never shown.</summary>
[NeedsRect]
public class SingleBattleMissionObject : Component
{
    private const string Category = "UIBattleCampaign";

    public Text? missionDesc;
    [Part] public Image checkMark = null!;
    [Part] public Image crossMark = null!;
    public SKColor openColor = SKColors.White;
    public SKColor successColor = new(0x9B, 0xEA, 0x5A);
    public SKColor failColor = new(0xFF, 0x8F, 0x86);
    /// <summary>
    /// Tells that this is the plain quest to win the battle, not that anything has been won. Begin
    /// sets it from the rule type, and the line then stays hidden.
    /// </summary>
    [NotCopied] public bool isWin;
    [NotCopied] public bool isSuccess;
    [NotCopied] private bool hasPlayedAnim;
    [NotCopied] private Action? animCallback;

    private Animator anim => GetComponent<Animator>()!;

    public virtual void SetDataInBattle(MissionExcelEntity mission) => Begin(mission, WithProgress(mission, 0));

    public void SetDataAtPreBattle(InCampaignQuestBase quest) => SetDataAtPopup(quest.mission);

    public void SetDataAtBattleResult(InCampaignQuestBase quest) => SetDataAtPopup(quest.mission);

    /// <summary>
    /// Shows the bare description, without the count that the battle's lines carry.
    /// </summary>
    public void SetDataAtPopup(MissionExcelEntity mission) => Begin(mission, mission.desc);

    /// <summary>The quest's text, after a note if the player's arena is outside its range.</summary>
    public static string GetMissionDesc(MissionExcelEntity mission)
    {
        // Without player data the arena counts as 0. Both ends of the range belong to it, so a
        // range from 3 is open at arena 3, while arena 2 gets the note with the number 3.
        var arena = Player.playerDBEntity?.ArenaLV ?? 0;
        var isOpen = mission.requireArenaLevel.IsInRange(arena, containsStart: true, containsEnd: true);
        return (isOpen ? "" : string.Format(Localizer.GetLocalization(Category, "UnlockArena"), mission.requireArenaLevel.m_start)) + WithProgress(mission, 0);
    }

    public void SuccessInBattle(InCampaignQuestBase quest) => Decide(quest, isPassed: true);

    public void FailInBattle(InCampaignQuestBase quest) => Decide(quest, isPassed: false);

    public void UpdateInBattle(InCampaignQuestBase quest)
    {
        if (!isWin) SetMessageText(WithProgress(quest.mission, quest.progress));
    }

    public void PlaySuccessAnim(Action? callback) => Play(isPassed: true, callback);

    public void PlayFailAnim(Action? callback) => Play(isPassed: false, callback);

    public void AnimCallBack()
    {
        // The field is emptied before the call, so a callback that starts another animation
        // doesn't lose the new callback, and a second call does nothing.
        var callback = animCallback;
        animCallback = null;
        callback?.Invoke();
    }

    public virtual void SetAlpha(float alpha)
    {
        // Clamped first, as a value outside 0 to 1 would not fit the byte; 0.5 becomes 127.
        if (!isWin) missionDesc!.Color = missionDesc.Color.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * byte.MaxValue));
    }

    public virtual void SetMessageText(string text) => missionDesc!.Content = text;

    public virtual void SetMessageColor(SKColor color) => missionDesc!.Color = color;

    /// <summary>
    /// A quest that requires 1 has no count; one that requires 3 and has 2 gets the remark 2/3.
    /// </summary>
    private static string WithProgress(MissionExcelEntity mission, int progress) =>
        mission.getRequireProgress(0) is var required and not 1 ? Punctuation.Remark(mission.desc, $"{progress}/{required}") : mission.desc;

    private void Begin(MissionExcelEntity mission, string text)
    {
        isWin = mission.ruleType == EMissionRuleType.WinBattle_InCampaignQuest;
        Object.Active = !isWin;
        checkMark.Object.Active = false;
        crossMark.Object.Active = false;
        // Lets a reused line play its verdict again. The old isSuccess may stay, since Decide
        // reads it only after an animation has been played.
        hasPlayedAnim = false;
        SetMessageText(text);
        SetMessageColor(openColor);
    }

    private void Decide(InCampaignQuestBase quest, bool isPassed)
    {
        if (isWin) return;
        // What has to be avoided is passed from the start, but not done before the end.
        SetMessageText(quest.progress < quest.requireProgress
            ? WithProgress(quest.mission, quest.progress)
            : Punctuation.Remark(quest.mission.desc, Localizer.GetLocalization(Category, isPassed ? "Done" : "Fail")));
        // The same verdict may arrive at every update, so the animation runs only the first time
        // or when the verdict turns, as from passed to failed.
        if (!hasPlayedAnim || isSuccess != isPassed) Play(isPassed, null);
    }

    private void Play(bool isPassed, Action? callback)
    {
        animCallback = callback;
        if (!isWin)
        {
            hasPlayedAnim = true;
            isSuccess = isPassed;
            Object.Active = true;
            checkMark.Object.Active = isPassed;
            crossMark.Object.Active = !isPassed;
            SetMessageColor(isPassed ? successColor : failColor);
        }
        // With no animation to run, the callback is invoked at once, or its owner would wait for a
        // clip that never starts.
        if (isWin || !anim.IsActiveAndEnabled) AnimCallBack();
        else anim.SetTrigger(isPassed ? "Success" : "Fail");
    }
}
