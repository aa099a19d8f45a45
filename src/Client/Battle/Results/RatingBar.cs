using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Shows a rating as progress through its arena level.</summary>
/// <param name="hasNumberBeside">The screen shows the rating beside the bar, so the bar doesn't repeat it.</param>
public readonly struct RatingBar(NotFilledImgProgressBarPanel bar, EArenaType ladder, bool hasNumberBeside = false)
{
    public int LevelOf(int elo) => ArenaExcelManager.Instance.GetDataByELO(elo, ladder)?.arenaLv ?? ArenaExcelManager.Instance.GetMinLv(ladder);

    /// <summary>Fills the bar to the lower of the two ratings and marks the difference green for a gain, red for a loss.</summary>
    /// <param name="now">Decides the level and the text.</param>
    public void Show(int before, int now)
    {
        var arenas = ArenaExcelManager.Instance;
        var level = LevelOf(now);
        bar.SetUnderneathBarImage(null, now > before ? BattleDisplayUtilities.RESULT_ELO_PLUS : BattleDisplayUtilities.RESULT_ELO_MINUS);
        if (level >= arenas.GetMaxLv(ladder))
        {
            bar.UpdateUnderneathBar(0, 1);
            bar.UpdateBar(1, 1);
            bar.SetText(hasNumberBeside ? "" : $"{now}");
            return;
        }
        var (start, end) = (arenas.GetDataByLv(level, ladder)!.minELO, arenas.GetDataByLv(level + 1, ladder)!.minELO);
        bar.UpdateUnderneathBar(before == now ? start : Math.Max(before, now), end, baseNumerator: start);
        bar.UpdateBar(Math.Min(before, now), end, baseNumerator: start);
        // The bar is empty at the arena's start, so "121/200" would contradict it.
        var toGo = Localizer.GetTextOrName("UIMainPanel", "RatingToGo", end - now, ladder.NumberText(level + 1));
        bar.SetText(hasNumberBeside ? toGo : Punctuation.Remark($"{now}", toGo));
    }

    /// <summary>No change says nothing.</summary>
    public static string ChangeFormat(int change) => change switch { < 0 => "(-{0})", 0 => " ", _ => "(+{0})" };

    public static SKColor ChangeColor(int change) => change < 0 ? BattleDisplayUtilities.RESULT_ELO_MINUS : BattleDisplayUtilities.RESULT_ELO_PLUS;
}
