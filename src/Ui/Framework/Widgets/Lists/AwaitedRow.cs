using Engine;

namespace ZarnGame.Ui;

/// <summary>The row that a hidden list is to show. What is hidden has no layout, so the list moves when it appears, before it is drawn.</summary>
internal sealed class AwaitedRow : Component
{
    public Component? Row { get; set; }

    protected override void OnLateFrame()
    {
        GetComponent<ScrollView>()!.ShowRow(Row);
        Destroy(this);
    }
}
