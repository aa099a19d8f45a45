/*
 * Plays random sequences of interface actions and checks after each run that what Manager
 * remembers agrees with what is shown. For each seed, Act carries out one action and describes it,
 * and the host steps on for few or many frames, so that the next action may hit an animation.
 * CheckAll then lets everything settle and reports what Faults finds, with the seed and the list
 * of actions. States that are still saved are restored and the check repeated, before Reset
 * empties the screen for the next seed. All seeds share one Manager, so a run relies on the Reset
 * before it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Opens, closes, presses, saves and restores at random, also in the middle of animations. A seed repeats its run.</summary>
public sealed class RandomScreensTests : InterfaceFixture
{
    /// <summary>
    /// Makes 1000 runs of 22 actions each, 22,000 in all.
    /// </summary>
    private const int Seeds = 1000, StepsOfOne = 22;

    private static readonly Type[] Popups = [typeof(PopupA), typeof(PopupB), typeof(PopupC), typeof(OneButtonPopUpPanel)];
    private static readonly Type[] Panels = [typeof(PanelA), typeof(PanelB), typeof(SampleMainTab)];

    [Fact]
    public void WhateverHappensTheScreensAgreeWithWhatIsSeen()
    {
        for (var seed = 0; seed < Seeds; seed++)
        {
            var (random, done) = (new SeededRandom(seed), new List<string>());
            // Counts the saved states not yet restored. Every load has to be matched by a save, so
            // Act changes the counter along with the calls.
            var saves = 0;
            for (var i = 0; i < StepsOfOne; i++)
            {
                done.Add(Act(random, ref saves));
                // With 0 the next action falls into the same frame, 1 and 5 usually leave an
                // animation half done, and 60 gives it a second or so at usual frame rates.
                Host.Step(random.Next(4) switch { 0 => 0, 1 => 1, 2 => 5, _ => 60 });
            }
            CheckAll();
            // Restores what is left, which also keeps saved states from reaching the next seed.
            for (; saves > 0; saves--) Manager.LoadComebackUIPanel();
            CheckAll();
            Reset();

            void CheckAll()
            {
                // The rules in Faults hold only at rest, as a popup on its way may break them for
                // some frames.
                Settle();
                Assert.True(Faults().Count == 0, $"Seed {seed}: {string.Join(", ", Faults())}\nafter {string.Join(", ", done)}");
            }
        }
    }

    private string Act(SeededRandom random, ref int saves)
    {
        // Popup and panel are drawn even if the action needs neither. Each call thus takes three
        // numbers, whatever case is chosen, and the rest of a seed's sequence doesn't shift.
        var (popup, panel) = (Popups[random.Next(Popups.Length)], Panels[random.Next(Panels.Length)]);
        // Gives 0 to 18. A case whose condition fails falls to the default and clears the popups:
        // with no saved state that happens for 11, 12, 13 and 18.
        switch (random.Next(19))
        {
            case 0:
                Manager.Popup(popup);
                return $"queue {popup.Name}";
            case 1 or 2:
                Manager.PopupDirectly(popup);
                return $"open {popup.Name}";
            case 3:
                Manager.ClosePopup(popup);
                return $"close {popup.Name} for the next";
            case 4 or 5:
                Manager.ClosePopupDirectly(popup);
                return $"close {popup.Name}";
            case 6:
                Host.PressKey(Key.Escape);
                return "back key";
            case 7:
                Host.Click(new Vector2(40, 40));
                return "press beside";
            case 8:
                Manager.ShowPanel(panel);
                return $"show {panel.Name}";
            case 9:
                Manager.HidePanel(panel);
                return $"hide {panel.Name}";
            // At most two states are saved at a time, enough to nest one in another.
            case 10 when saves < 2:
                Manager.SaveComebackUIPanel();
                saves++;
                return "save";
            case 11 when saves > 0:
                Manager.LoadComebackUIPanel();
                saves--;
                return "restore";
            case 12 when saves > 0:
                LeaveBattle();
                saves--;
                return "leave the battle";
            case 13 when saves > 0:
                Manager.LoadComebackUIPanelButOnlyOnePanel<PanelA>();
                saves--;
                return "restore only PanelA";
            case 14:
                Manager.ClosePopupDirectly(popup, () => Manager.ShowPanel(panel));
                return $"close {popup.Name} and then show {panel.Name}";
            case 15:
                // Takes the next type in the table and starts over at its end, (3 + 1) % 4 = 0, so
                // it always differs from the first popup.
                var next = Popups[(Array.IndexOf(Popups, popup) + 1) % Popups.Length];
                Manager.PopupDirectly(popup, () => Manager.PopupDirectly(next));
                return $"open {popup.Name} and then {next.Name}";
            case 16:
                Manager.ShowPanel(panel, () => Manager.PopupDirectly(popup));
                return $"show {panel.Name} and then open {popup.Name}";
            case 17:
                Manager.ClosePopupDirectly(popup, Manager.ClearAllUIWithNotImportant);
                return $"close {popup.Name} and then free what is hidden";
            default:
                Manager.ClearPopUp();
                return "clear popups";
        }
    }

    /// <summary>
    /// Needs a saved state, which the caller ensures and counts off. The current popup is
    /// remembered before the references are cleared, and opened again only after the saved screen
    /// is back, so that it lies on top of it.
    /// </summary>
    private void LeaveBattle()
    {
        if (Manager.currentPanel is { } panel) Manager.Hide(panel.GetType().Name);
        var arrived = Manager.currentPopup;
        Manager.ClearCurrentRef();
        Manager.ClearAllUIWithNotImportant();
        Manager.LoadComebackUIPanel();
        if (arrived is { IsOpen: true }) Manager.PopupDirectly(arrived.GetType());
    }

    /// <summary>
    /// Collects every broken rule instead of stopping at the first, so that a failure shows the
    /// whole state. An empty list means that all is well.
    /// </summary>
    private List<string> Faults()
    {
        var (popup, panel, faults) = (Manager.currentPopup, Manager.currentPanel, new List<string>());
        // The pattern binds more tightly than the comparison, so this reads as Mask.IsShow !=
        // (popup is not null): the mask is on exactly when there is a current popup.
        if (Mask.IsShow != popup is not null) faults.Add(Mask.IsShow ? "the mask lies behind nothing" : "there is no mask");
        if (popup is { IsShow: false }) faults.Add("the current popup is off");
        if (panel is { IsShow: false }) faults.Add("the current panel is off");
        if (popup is IFilling { IsFilled: false }) faults.Add("the current popup is empty");
        if (panel is IFilling { IsFilled: false }) faults.Add("the current panel is empty");
        if (popup is not null && popup.getNowCanvasOrder() != Manager.nowTopPopupOrder) faults.Add("the top order is wrong");
        foreach (var other in Popups.Where(Manager.IsPanelExist).Select(type => (UIPopupBase)Manager.GetPanel(type, EUIPanelType.Popup)))
        {
            // After settling, no popup may still be closing; one that is would never finish.
            if (other.isDeleting) faults.Add($"{other.Name} closes for ever");
            if (other == popup) continue;
            // A popup other than the current one must be on if it lies in previousPopUpStack, and
            // off if it does not. Both directions are faults.
            if (other.IsShow != Manager.previousPopUpStack.Contains(other)) faults.Add(other.IsShow ? $"{other.Name} is forgotten" : $"{other.Name} is off");
            // Equal orders count as well, since they would not settle which one is on top.
            if (other.IsShow && popup is not null && other.getNowCanvasOrder() >= popup.getNowCanvasOrder()) faults.Add($"{other.Name} lies above");
        }
        foreach (var other in Panels.Where(Manager.IsPanelExist).Select(type => Manager.GetPanel(type)))
        {
            if (other.IsShow && other != panel) faults.Add($"{other.Name} is seen, too");
        }
        return faults;
    }

    /// <summary>
    /// Clears the popups, the queue, the way back, the visible panels and the current panel one by
    /// one, then waits for the animations, so that the next seed starts from an empty screen.
    /// </summary>
    private void Reset()
    {
        Manager.ClearPopUp();
        Manager.popupQueue.Clear();
        Manager.ClearStack_ForceVer();
        Manager.HideAllUIBase<UIPanelBase>();
        Manager.SetCurrentPanelNull();
        Settle();
    }
}
