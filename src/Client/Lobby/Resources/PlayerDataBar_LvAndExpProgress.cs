/*
 * Derives level, slider and text from one running total of experience. UpdateContent sets
 * everything at once; GetExp only raises the target, and OnFrame then waits for DelayTime and
 * moves the total there within PlayTime. Each step turns the total back into a level and a rest
 * through the level table. Call UpdateContent first, since GetExp starts from the level and
 * experience last shown.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The account's level, and how far the next one is. Experience rolls up, over several levels if need be.</summary>
[NeedsRect]
public class PlayerDataBar_LvAndExpProgress : Component
{
    /// <summary>Where experience lands.</summary>
    [Part] public Graphic expImg = null!;

    /// <summary>Shows the share of the level that is done, from 0 to 1.</summary>
    [Part] public Slider scrollImage = null!;
    [Part] public Text expText = null!;
    [Part] public Text levelText = null!;
    public float DelayTime = 1;
    /// <summary>
    /// At zero or less, the strip jumps to the target in one frame once the delay is over.
    /// </summary>
    public float PlayTime = 1;
    [NotCopied] private int nowExp;
    [NotCopied] private int nowLv;
    [NotCopied] private int beginCulExp;
    [NotCopied] private int targetCulExp;
    [NotCopied] private int nowCulExp;
    [NotCopied] private float animHasPlayedTime;

    /// <summary>All experience up to where the strip is rising to.</summary>
    public int TargetExperience => targetCulExp;

    private static PlayerLevelUpExcelManager Levels => PlayerLevelUpExcelManager.Instance;

    public void UpdateContent(PlayerDBEntity player)
    {
        Show(player.AccountLevel, player.AccountExp, fullText: $"{player.AccountExp}");
        // Equal totals make OnFrame return at once, which also ends a roll still under way.
        targetCulExp = nowCulExp = Levels.GetCulmulatedExp(nowLv, nowExp);
    }

    public void GetExp(int increaseAmount)
    {
        animHasPlayedTime = 0;
        beginCulExp = Levels.GetCulmulatedExp(nowLv, nowExp);
        // Added to the old target, so a gain during a roll loses nothing: at 120 on the way to
        // 150, 30 more restarts the delay and rolls from 120 to 180.
        targetCulExp += increaseAmount;
    }

    public void CallLvUpPopup() => NewPlayerDataBarPanel.ResourceScreens.ShowLevelUp(NewPlayerDataBarPanel.ResourceScreens.Player.AccountLevel);

    protected override void OnFrame()
    {
        if (nowCulExp >= targetCulExp) return;
        animHasPlayedTime += Object.World.Clock.FrameTime;
        if (animHasPlayedTime < DelayTime) return;

        // With a delay and a play time of 1, an elapsed 1.25 gives a share of 0.25, so a roll from
        // 100 to 180 shows 120. The cap at 1 makes it end exactly on the target.
        var share = PlayTime > 0 ? Math.Min((animHasPlayedTime - DelayTime) / PlayTime, 1.0) : 1;
        nowCulExp = beginCulExp + (int)(share * (targetCulExp - beginCulExp));
        var (level, exp) = Levels.GetLvExpFromCul(nowCulExp);
        // Compared before Show overwrites nowLv. A frame that crosses two levels calls the popup
        // once.
        var hasRisen = level != nowLv;
        Show(level, exp, fullText: "MAX");
        if (hasRisen) CallLvUpPopup();
    }

    private void Show(int level, int exp, string fullText)
    {
        nowLv = level;
        nowExp = exp;
        levelText.Content = $"{level}";
        // 0 when there is no next level; the slider is then full and fullText replaces the
        // fraction, without a division by zero. With 30 of 120, the slider stands at 0.25.
        var required = Levels.GetNextLevelDataByLv(level)?.requireExp ?? 0;
        scrollImage.Value = required > 0 ? (float)exp / required : 1;
        expText.Content = required > 0 ? $"{exp}/{required}" : fullText;
    }
}
