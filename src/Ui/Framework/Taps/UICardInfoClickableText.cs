/*
 * Checks every frame which link lies under the pointer and sends an event when an explanation
 * should appear or go. One _info object serves all messages, and its IsShow flag remembers whether
 * an explanation is currently requested.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A card text whose linked terms are explained while the pointer rests on them.</summary>
public class UICardInfoClickableText : ClickableText
{
    [NotCopied] private readonly UITapInfoTextDesc _info = new();

    protected override void OnFrame()
    {
        UICamera = OverlapUIManager.Instance.myCanvas.Camera;
        var link = default(LinkInfo);
        var isOver = Pointer.Over == Object && TryGetGetLinkInfo(out link);
        if (isOver && _info.IsShow && _info.Context == link.Id) return;
        // Moving straight from one link to another first sends the end of the old one, while _info
        // still describes it; only then is _info refilled.
        Hide();
        if (!isOver) return;
        _info.Title = link.Text;
        _info.Context = link.Id;
        _info._uicamera = UICamera;
        _info.Position = new Vector3(Object.World.Input.PointerPosition, 0);
        Send(isShown: true);
    }

    protected override void OnDisabled() => Hide();

    private void Hide()
    {
        // The check pairs each hide with an earlier show, even when called every frame.
        if (_info.IsShow) Send(isShown: false);
    }

    private void Send(bool isShown)
    {
        _info.IsShow = isShown;
        EventSystem<UITapInfoTextDesc>.Instance.SendEvent(_info);
    }
}
