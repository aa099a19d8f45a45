using SkiaSharp;

namespace ZarnGame;

/// <summary>What screens in and out of battle show alike.</summary>
public static partial class BattleDisplayUtilities
{
    public static readonly SKColor TAB_ACTIVE = SKColors.White;
    public static readonly SKColor TAB_INACTIVE = new(59, 199, 218);
}
