using Engine;

namespace ZarnGame;

/// <summary>Shows a text for developers.</summary>
public class ErrorLogPanel : UIBase
{
    // A world lives on one thread, and several may live side by side.
    [field: ThreadStatic]
    public static ErrorLogPanel? Instance { get; private set; }

    [Part] public Text txt = null!;

    public void SetText(string str) => txt.Content = str;

    public void SetError(GameOPResultCode code) { }

    protected override void OnCreated() => Instance = this;
}
