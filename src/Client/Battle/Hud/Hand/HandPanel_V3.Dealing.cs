using Engine;

namespace ZarnGame;

public partial class HandPanel_V3
{
    private void PlayDeal() => CutSystem.Instance.ExecuteCuts([new DummyCut("LineUpCards"), new DummyCut("DealCards")], default).Forget();
}
