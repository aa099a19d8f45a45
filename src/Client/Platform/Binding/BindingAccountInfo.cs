/*
 * Shows one account's id, name, trophies and portrait, or blanks when there is no account.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One account on the <see cref="SocialNetBindingPanel"/>.</summary>
public class BindingAccountInfo : Component
{
    [Part] public Text accountID = null!;
    [Part] public Text accountName = null!;
    [Part] public Text accountTrophy = null!;
    [Part] public Image accountPortrait = null!;

    public void SetData(PlayerDBEntity? account)
    {
        // Clearing first means that a null account leaves the entry blank instead of showing the
        // previous one.
        ClearData();
        if (account is null) return;
        accountID.Content = string.Format(Localizer.GetLocalization(SocialNetBindingPanel.Category, "AccountID"), account.PlayerKey);
        accountName.Content = account.AccountName;
        accountTrophy.Content = $"{account.ELO}";
        accountPortrait.ShowPortrait(account.PortraitID);
        // The image stays hidden if ShowPortrait has left no sprite, for example for an unknown
        // portrait.
        accountPortrait.Enabled = accountPortrait.Sprite != null;
    }

    public void ClearData()
    {
        accountID.Content = "";
        accountName.Content = "";
        accountTrophy.Content = "";
        accountPortrait.Sprite = null;
        accountPortrait.Enabled = false;
    }
}
