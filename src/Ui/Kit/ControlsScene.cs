using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>The controls of the kit, to be tried by hand.</summary>
public sealed class ControlsScene : Scene
{
    protected override void Build()
    {
        // The sample template is for developers.
        Tolerate(ScreenFaultKind.Untranslated);
        Draw(static canvas => canvas.Clear(Palette.Lilac));
        var sample = GameTemplates.Open().Instantiate(nameof(ControlsSample), Canvas.Transform)!.GetComponent<ControlsSample>()!;

        Step("focus the field", sample.field.Focus);
        Step("move the slider", () => sample.slider.Value = 75);
        Step("throw the list", () => sample.list.Velocity = new Vector2(0, 3000));
        Step("show the note", () => sample.note.Show());
    }
}
