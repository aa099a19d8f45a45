/*
 * Sets one switch on all listed scroll views at once: Vertical governs only scrolling up and down,
 * while Enabled turns the whole component on or off.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Switches several scroll views together.</summary>
public class ScrollViewControll : Component
{
    public List<ScrollView> scrollRectList = [];

    public void SetVerticalTrue() => scrollRectList.ForEach(static view => view.Vertical = true);

    public void SetVerticalFalse() => scrollRectList.ForEach(static view => view.Vertical = false);

    public void SetAllTrue() => scrollRectList.ForEach(static view => view.Enabled = true);

    public void SetAllFalse() => scrollRectList.ForEach(static view => view.Enabled = false);
}
