using Engine;

namespace ZarnGame.Ui;

public static class ScrollViewExtensions
{
    /// <summary>
    /// Brings a row of a list near the middle of the view. The view then begins with a whole row, unless that would cut this one at the
    /// bottom. Without a row it goes to the top. A hidden list does so when it appears.
    /// </summary>
    public static void ShowRow(this ScrollView list, Component? row)
    {
        if (!list.Object.ActiveInHierarchy)
        {
            list.Object.AddComponent<AwaitedRow>().Row = row;
            return;
        }
        Layout.UpdateNow();
        float view = list.Object.Rect.Height, hidden = list.Content!.Height - view;
        list.VerticalPosition = hidden > 0 && row != null && row.Object.Active ? 1 - StartFor(row.Transform, view, hidden) / hidden : 1;
    }

    /// <summary>How much of the list is above the view.</summary>
    private static float StartFor(Transform row, float view, float hidden)
    {
        float top = TopOf(row), height = row.Object.Rect.Height;
        var centred = Math.Clamp(top + (height - view) / 2, 0, hidden);
        List<float> tops = [.. row.Parent!.Children.Where(static sibling => sibling.Object.Active).Select(TopOf)];
        // The same margin is left above each row as above the first.
        var margin = tops.Min();
        var whole = tops.Select(start => start - margin).Where(start => start <= centred + 1).DefaultIfEmpty().Max();
        return top + height <= whole + view ? Math.Min(whole, hidden) : centred;
    }

    /// <summary>How far a row's upper edge is below that of the list's content.</summary>
    private static float TopOf(Transform row)
    {
        var (min, size) = row.Object.Rect.LocalRect;
        return -(row.LocalPosition.Y + min.Y + size.Y);
    }
}
