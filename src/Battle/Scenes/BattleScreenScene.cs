using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A scene for screens of a battle, under its sky.</summary>
public abstract class BattleScreenScene : InterfaceScene
{
    protected sealed override bool ShowsBackdropBehindPanels => true;

    protected sealed override void DrawBackdrop(SKCanvas canvas) => Backdrop.Dusk.Draw(canvas, Rects.At(0, 0, 1920, 1080));
}
