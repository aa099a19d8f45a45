/*
 * Steps through a list of texts and greys the buttons that lead nowhere. The shown text is itself
 * the state: Move looks it up in the list to learn the position. So the texts must differ from
 * each other, and Init must run before any move.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Chooses one of several texts with a button on either side.</summary>
[NeedsRect]
public class SelectionBar : Component
{
    [Part] public Text contentText = null!;
    [Part] public ButtonAnimationComponent prevButton = null!;
    [Part] public ButtonAnimationComponent nextButton = null!;
    [NotCopied] public List<string> contentList = [];
    [NotCopied] public Action? OnClickPreviousCallback;
    [NotCopied] public Action? OnClickNextCallback;

    /// <summary>The first text follows the last one.</summary>
    public bool isCircular;

    /// <param name="contentList">At least one text.</param>
    public void Init(List<string> contentList, bool isCircular, Action? previousCallback, Action? nextCallback)
    {
        // The caller's list is kept, not copied.
        this.contentList = contentList;
        this.isCircular = isCircular;
        OnClickPreviousCallback = previousCallback;
        OnClickNextCallback = nextCallback;
        // Takes the parent's width and keeps its own height.
        if (Transform.Parent is RectTransform parent) Object.Rect.SizeDelta = new Vector2(parent.Width, Object.Rect.SizeDelta.Y);
        SetContent(0);
    }

    public string GetContent() => contentText.Content;

    public void SetContent(int index) => SetContent(contentList[index]);

    /// <summary>An unknown text leaves the present one.</summary>
    public void SetContent(string text)
    {
        var index = contentList.IndexOf(text);
        if (index >= 0) contentText.Content = text;
        SetButton(index);
    }

    public void SetToFirst() => SetContent(0);

    public void SetToLast() => SetContent(contentList.Count - 1);

    /// <summary>At either end one button leads nowhere.</summary>
    public void SetButton(int index)
    {
        // Of three texts, index 0 greys the previous button and index 2 the next one; a circular
        // bar keeps both.
        prevButton.SetInteractableAndGrey(index != 0 || isCircular);
        nextButton.SetInteractableAndGrey(isCircular || index + 1 != contentList.Count);
    }

    public void OnClick_Previous()
    {
        Move(contentList.Count - 1);
        // Runs after the move, so that GetContent already gives the new text.
        OnClickPreviousCallback?.Invoke();
    }

    public void OnClick_Next()
    {
        Move(1);
        OnClickNextCallback?.Invoke();
    }

    /// <summary>
    /// Going back adds the count less one, which keeps the index from falling below zero: with
    /// three texts, 0 goes to (0 + 2) % 3 = 2, and 2 goes to 1.
    /// </summary>
    private void Move(int by) => SetContent((contentList.IndexOf(contentText.Content) + by) % contentList.Count);
}
