/*
 * Displays a text and publishes the panel through Instance, which is null until OnCreated has run
 * and afterwards refers to the panel created last.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Shows a text for developers.</summary>
public class ErrorLogPanel : UIBase
{
    private static readonly WorldLocal<ErrorLogPanel?> InstanceOfWorld = new();

    public static ErrorLogPanel? Instance { get => InstanceOfWorld.Value; private set => InstanceOfWorld.Value = value; }

    [Part] public Text txt = null!;

    public void SetText(string str) => txt.Content = str;

    public void SetError(GameOPResultCode code) { }

    protected override void OnCreated() => Instance = this;
}
