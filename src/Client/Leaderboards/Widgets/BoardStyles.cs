using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Applies the paths, colours and paddings of the leaderboards' style tables.</summary>
internal static class BoardStyles
{
    private const string PlainRankIcon = "IconRank6";

    /// <returns><c>null</c> for an empty or unknown path.</returns>
    public static Sprite? SpriteAt(string? path) =>
        path?.LastIndexOf('/') is > 0 and int slash ? StaticDataGetter.FindAsset<Sprite>(path[..slash], path[(slash + 1)..]) : null;

    public static SKColor ColorOr(string? html, SKColor fallback) => TextColor.TryParse(html, out var color) ? color : fallback;

    /// <param name="padding">Left, bottom, right and top; any other number of values means no padding.</param>
    public static void Pad(RectTransform rect, List<float> padding) => (rect.OffsetMin, rect.OffsetMax) =
        padding is [var left, var bottom, var right, var top] ? (new Vector2(left, bottom), new Vector2(-right, -top)) : default;

    public static Sprite RankIconOf(LeaderboardRangeExcelEntity? range) =>
        StaticDataGetter.LoadLeaderboardRankIconSprte(range?.PopupIconName is { Length: > 0 } name ? name : PlainRankIcon);

    /// <summary>For lists without rewards: medals for the first three, and a plain plate for everybody else.</summary>
    public static Sprite RankIconOf(int rank) => StaticDataGetter.LoadLeaderboardRankIconSprte(rank is >= 1 and <= 3 ? $"IconRank{rank}" : PlainRankIcon);
}
