using Engine;

namespace ZarnGame.Ui;

/// <summary>Finds the link under the pointer. Classes that derive from it act on the link.</summary>
[NeedsRect]
public class ClickableText : Component, IPressHandler
{
    [NotCopied] private Camera? _camera;
    [NotCopied] private Camera? _tempMain;
    [NotCopied] private Text? text;

    /// <summary>The camera that sees a text outside of any canvas: the one that was set, else the main camera.</summary>
    public Camera? UICamera
    {
        get => _camera != null ? _camera : _tempMain != null ? _tempMain : _tempMain = Camera.Main;
        set => _camera = value;
    }

    public Text? Text => text != null ? text : text = GetComponent<Text>();

    public bool TryGetGetLinkInfo(out LinkInfo link)
    {
        link = default;
        if (Text is not { } shown || shown.LinkAt(Object.World.Input.PointerPosition, UICamera) is not { } id) return false;
        link = new LinkInfo(id, shown.Layout.TextOfLink(id));
        return true;
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (TryGetGetLinkInfo(out var link)) Log.Info($"[ClickableText.OnPointerDown] {link.Text} ({link.Id})");
    }

    public virtual void OnPointerUp(PointerEvent e) { }

    protected override void OnCreated()
    {
        if (Text is null) Log.Error("[ClickableText.OnCreated] Text is null. " + Name);
    }

    /// <summary>What a link is called, and the words that it stands on.</summary>
    public readonly record struct LinkInfo(string Id, string Text);
}
