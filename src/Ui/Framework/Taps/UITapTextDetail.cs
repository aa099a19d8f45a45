/*
 * Fills a small window with a word and its explanation and places it at the word's screen point.
 * The bubble's pointer is computed last, since it depends on how far the window was pushed back
 * inside.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>What a word of a card's text means, under the finger.</summary>
public class UITapTextDetail : UITapUnit
{
    [Part] public PieceImage bubble = null!;
    [Part] public Text _titleText = null!;
    [Part] public Text _contentText = null!;

    public override void SetUpInfo(IUITapInfo info)
    {
        if (info is not UITapInfoTextDesc word) return;
        var canvas = Object.GetComponentInParent<Canvas>(includeInactive: true)!.Root;
        if (ScreenPoints.ToWorld(canvas.Transform, new Vector2(word.Position.X, word.Position.Y), canvas.Camera, out var place))
            Transform.Position = place with { Z = 0 };
        // Starts at the window's middle and undoes the shift, so the pointer still aims at the
        // word: width 300 and a returned X of -40 give 190.
        var tip = Object.Rect.Width / 2 - Object.Rect.KeepInWindow().X;
        // Invariant formatting keeps a decimal point in the piece's description in every culture.
        bubble.Piece = FormattableString.Invariant($"tooltip pointer={tip}");
        _titleText.Content = word.Title;
        _contentText.Content = WordExplanations.Of(word.Context);
    }
}
