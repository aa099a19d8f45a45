/*
 * Execute saves the player's status, life and mana before changing them, and Undo writes all three
 * back. ConcedePIAction decides which status each player gets.
 */
namespace ZarnGame;

/// <summary>Updates a player's concession status; once the team agrees, the player loses all life.</summary>
public class ConcedeDA : DisplayActionBase
{
    public int concederIndex = -1;
    public EConcedeStatus status;
    public bool isPlayAnimation;
    public EConcedeStatus storedStatus;
    public int storedLife;
    public int storedMana;

    public ConcedeDA(int concederIndex, EConcedeStatus status, bool isPlayAnimation)
    {
        this.concederIndex = concederIndex;
        this.status = status;
        this.isPlayAnimation = isPlayAnimation;
    }

    /// <summary>
    /// Confirming sets life to zero without a ReceiveDamageDA, so the death check must be requested
    /// here.
    /// </summary>
    public override bool ShouldCheckDeath => true;

    public override void Execute(BattleModel model)
    {
        // An index that matches no player, such as the default -1, changes nothing; Undo makes the
        // same test.
        if (model.getPlayer(concederIndex) is not { } player) return;
        storedStatus = player.concedeStatus;
        storedLife = player.currentLife;
        storedMana = player.currentMana;
        // Preparing or cancelling changes only the status.
        if (status == EConcedeStatus.ConcedeConfirm) player.currentLife = player.currentMana = 0;
        player.concedeStatus = status;
    }

    public override void Undo(BattleModel model)
    {
        if (model.getPlayer(concederIndex) is { } player)
        {
            player.concedeStatus = storedStatus;
            player.currentLife = storedLife;
            player.currentMana = storedMana;
        }
    }

    public override string GetDALog() => base.GetDALog() + "CONCEDE ----------";
}
