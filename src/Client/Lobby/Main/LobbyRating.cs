/*
 * Shows a rating as a number, an arena name and a progress bar. The nested Feature finds the plate
 * when the lobby is created and passes rating hooks to it: a plain change is set at once, a raise
 * rolls the number. Without a plate the hooks do nothing.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The rating plate and the arena's name on the battle button, as the lobby's template has them when no widget takes their places.</summary>
[NeedsRect]
public class LobbyRating : Component
{
    [Part] private UI_ScrollingNumber number = null!;
    [Part] private LocalizationWithParam arena = null!;
    [Part] private Slider progress = null!;
    [Part] private UIShaker trophy = null!;
    public Text? arenaName;

    private void Show(int elo)
    {
        // A rating without an arena row leaves the old name and bar standing.
        if (ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.Standard) is not { } row) return;
        arena.Init($"{row.arenaLv}");
        // For a row from 100 to 199, a rating of 150 gives 0.5 and 199 gives 0.99; the bar is full
        // only beyond the row.
        progress.Value = Math.Clamp((elo - row.minELO) / (row.maxELO + 1f - row.minELO), 0, 1);
        if (arenaName != null) arenaName.Content = row.arenaStyleName;
    }

    private void RollTo(int elo)
    {
        number.OnUpdateNumber = Show;
        number.SetNumber(elo);
    }

    private sealed class Feature : LobbyFeature
    {
        private LobbyRating? plate;

        public override void OnLobbyCreated(MainPanel lobby) => plate = lobby.Object.GetComponentInChildren<LobbyRating>(includeInactive: true);

        public override void OnRatingChanged()
        {
            if (plate == null) return;
            plate.number.SetNumberForce(Player.playerDBEntity!.ELO);
            // Needed here because only RollTo connects Show to the number.
            plate.Show(Player.playerDBEntity.ELO);
        }

        public override void OnRatingRaised(int elo, Vector3? from)
        {
            if (plate == null) return;
            var target = plate.trophy.Transform.Position;
            if (from is { } start) DisplayerHandler.Instance.CreateConvergenceEffect2(elo, start, target, FinalRewardType.Trophy, Roll);
            else Roll();

            void Roll()
            {
                // Checked again, as the plate may be gone when the trophies land.
                if (plate != null) plate.RollTo(elo);
            }
        }

        public override void OnLockedButton(string requirement)
        {
            if (plate != null && requirement == nameof(SystemConstraintExcelEntity.highestELOConstraint)) plate.trophy.Shake();
        }
    }
}
