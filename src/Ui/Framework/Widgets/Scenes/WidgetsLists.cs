/*
 * Fills an endless list by reusing a few row objects, and shows a pulled refresh, a switch and a
 * reward beside it. OnCreated numbers the first rows; after that Fill rewrites a row for whatever
 * number it is given. What the switch and the refresh report ends up in one line of text.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A list of a thousand rows that has eleven, and one that is pulled.</summary>
[NeedsRect]
public sealed class WidgetsLists : Component
{
    private const int Rows = 1000;

    [Part] public Text words = null!;
    [Part] public ScrollView view = null!;
    [Part] public InfiniteScroll list = null!;
    [Part] public ScrollView_DragTopRunFunction refreshed = null!;
    [Part] public ObjectWithToggle option = null!;
    [Part] public ImageAndTextObject reward = null!;

    public void ScrollTo(float end) => view.SetScrollPosition(end, this, 0.5f, 15);

    protected override void OnCreated()
    {
        // Comes before the loop, which needs the rows in itemList.
        list.CreateMap();
        var number = 0;
        foreach (var row in list.itemList) Fill(new OnItemPositionChange(number++, row.Object));
        // The content is as tall as all thousand rows, so that scrolling covers those without an
        // object, too.
        list.rectTransform.SizeDelta = new(0, Rows * list.itemScale);
        option.Init("Sounds", on => Say(on ? "On" : "Off"));
        reward.SetData(StaticDataGetter.LoadRewardIconBig("diamond"), "x25");
    }

    private void Fill(OnItemPositionChange row)
    {
        // Numbers count from 0: 0 shows "Row 1" and 999 "Row 1000", while -1 and 1000 hide the
        // row.
        row.obj.Active = row.itemCount is >= 0 and < Rows;
        // The row may just have been switched off, so inactive children are searched, too.
        row.obj.GetComponentInChildren<Text>(includeInactive: true)!.Content = $"Row {row.itemCount + 1}";
    }

    private void Refresh()
    {
        Say("Asking …");
        StartRoutine(Answer());

        // Waits a second in place of a real request, then ends the refreshing.
        IEnumerator Answer()
        {
            yield return Wait.Seconds(1);
            refreshed.EndRefreshing();
            Say("All new");
        }
    }

    private void Say(string what) => words.Content = what;
}
