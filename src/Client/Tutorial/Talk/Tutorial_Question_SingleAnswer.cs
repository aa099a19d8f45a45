/*
 * Keeps one answer's line with its button; a click hands back the whole component, so that
 * Tutorial_Question can read the chosen line's sequence.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class Tutorial_Question_SingleAnswer : Component
{
    [Part] public Text txtContent = null!;
    [Part] private PieceImage plate = null!;

    [NotCopied] public LargeTutorialExcelEntity excel = null!;

    /// <summary>
    /// Null until init has run, and a click does nothing until then.
    /// </summary>
    private Action<Tutorial_Question_SingleAnswer>? callback;

    /// <param name="isFirst">The first answer is the recommended one.</param>
    public void init(LargeTutorialExcelEntity line, bool isFirst, Action<Tutorial_Question_SingleAnswer> callback)
    {
        excel = line;
        this.callback = callback;
        txtContent.Content = line.context;
        plate.Piece = isFirst ? "button color=gold" : "button color=blue";
    }

    public void OnClick() => callback?.Invoke(this);
}
