/*
 * Starts the dealing through _dealer without waiting for its end.
 */
using Engine;

namespace ZarnGame.Client;

public partial class HandPanel_V3
{
    [Part] public GetCardEmphasizeTweener _dealer = null!;

    private void PlayDeal() => _dealer.PlayDealCard(default).Forget();
}
