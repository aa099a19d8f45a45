using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A card text whose linked terms are explained for as long as they are pressed.</summary>
public class UICardInfoClickableText : ClickableText
{
    [NotCopied] private readonly UITapInfoTextDesc _info = new();

    public override void OnPointerDown(PointerEvent e)
    {
        UICamera = OverlapUIManager.Instance.myCanvas.Camera;
        if (!TryGetGetLinkInfo(out var link)) return;
        _info.Title = link.Text;
        _info.Context = link.Id;
        _info._uicamera = UICamera;
        _info.Position = new Vector3(Object.World.Input.PointerPosition, 0);
        Send(isShown: true);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (_info.IsShow) Send(isShown: false);
    }

    private void Send(bool isShown)
    {
        _info.IsShow = isShown;
        EventSystem<UITapInfoTextDesc>.Instance.SendEvent(_info);
    }
}
