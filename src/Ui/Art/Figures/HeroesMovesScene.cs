namespace ZarnGame.Ui;

/// <summary>Every movement of figures as a strip of frames, one hero a step.</summary>
public sealed class HeroesMovesScene : Scene
{
    protected override void Build()
    {
        var shown = "Fennick";
        var sheet = Draw(canvas => HeroSheet.DrawMoves(canvas, shown));
        foreach (var hero in FigureArt.Shared.Names)
        {
            Step(hero, () =>
            {
                shown = hero;
                sheet.Redraw();
            });
        }
    }
}
