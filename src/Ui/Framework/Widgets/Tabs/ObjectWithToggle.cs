using Engine;

namespace ZarnGame.Ui;

/// <summary>A row with a title and a switch.</summary>
[NeedsRect]
public class ObjectWithToggle : Component
{
    [Part] public Toggle toggle = null!;
    [Part] public Text titleText = null!;

    /// <summary>Begins switched off.</summary>
    public void Init(string title, Action<bool> callBack)
    {
        toggle.IsOn = false;
        titleText.Content = title;
        toggle.Changed.RemoveAll();
        toggle.Changed.Add(callBack);
    }
}
