namespace ZarnGame.Client;

internal static class TabRows
{
    /// <summary>Opens one tab of a row, and keeps the captions of the others readable on their night plates.</summary>
    public static void Open(this List<Tab> tabs, int open)
    {
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Activate(index == open, playSound: false);
            tab.mText!.Color = index == open ? Palette.White : Palette.Lilac;
        }
    }
}
