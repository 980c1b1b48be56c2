namespace Morvesk;

public enum PurchaseResult { Sccess = 0, Failed = 1 }
