namespace ZarnGame;

/// <param name="adSerialNumber">-1 unless an ad pays.</param>
public readonly record struct TotalPrice(int diamond, int money, int gachaTicket, int adSerialNumber, Dictionary<string, int> playerItemNeed_Dic);
